#pragma once

// Where the viewer looks, and how that glides on. Angles are radians, velocities radians in 30 milliseconds.
struct PanoramaMotion
{
    float yaw = -1.57f, pitch = 0; // at the middle of the panorama; a positive pitch looks down
    float yawVelocity = 0.003f, pitchVelocity = 0;
    float zoom = 1.3f, zoomTarget = 1;
    bool automatic = false; // it swings by itself
    int swingCounter = 0;

    bool isAtRest() const;
    void advance(float milliseconds);
    void zoomBy(int wheelAngle);
    void pull(int across, int down); // by so many pixels: the further, the faster the view turns
};
