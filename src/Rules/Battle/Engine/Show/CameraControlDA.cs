/*
 * Carries a camera zoom, its ratio and its duration, to whatever plays the display actions; it
 * defines no effect on the battle model.
 */
namespace ZarnGame;

public class CameraControlDA : DisplayActionBase
{
    /// <summary>
    /// Stays -1 if the constructor without a receiver is used, since 0 would be a real index.
    /// </summary>
    public int receiverIndex = -1;
    public float zoomInRatio = 0.6f;
    public float zoomInTime = 1;

    public CameraControlDA(float zoomInRatio, float zoomInTime)
    {
        this.zoomInRatio = zoomInRatio;
        this.zoomInTime = zoomInTime;
    }

    public CameraControlDA(int receiverIndex, float zoomInRatio, float zoomInTime)
    {
        this.receiverIndex = receiverIndex;
        this.zoomInRatio = zoomInRatio;
        this.zoomInTime = zoomInTime;
    }
}
