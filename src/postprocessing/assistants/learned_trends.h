#pragma once

// The user's taste. With each saved picture the program notes by how much the user has corrected each optimizer,
// -1..1. These corrections, the recent ones above all, are the trend with which the optimizer starts next time.

#include <QString>

float loadOptimizerTrend(const QString& optimizer); // 0 without records
void recordOptimizerTrend(const QString& optimizer, float trend, qint64 secondsSince1970);
void forgetOptimizerTrends();
