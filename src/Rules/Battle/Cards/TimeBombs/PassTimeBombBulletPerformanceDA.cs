namespace ZarnGame;

/// <summary>Shows how a bomb flies to its next holder.</summary>
public class PassTimeBombBulletPerformanceDA(string prefabName, MapSlotCoordinate endSlot, int remainPassCount) : DisplayActionBase
{
    public string prefabName = prefabName;
    public MapSlotCoordinate endSlot = endSlot;
    public int remainPassCount = remainPassCount;
}
