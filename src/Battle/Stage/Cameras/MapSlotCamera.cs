using Engine;

namespace ZarnGame.Battle;

/// <summary>Sets up the camera that draws the slots under everything that the battle's own camera shows.</summary>
public class MapSlotCamera : Component
{
    public static readonly int SlotLayers =
        GameobjectLayer.GetMultiLayerIndex([LayerIndex.BattleWonders, LayerIndex.BattleMapSlotEmpty, LayerIndex.BattleMapSlot]);

    [Part] public Camera MapSlotCam = null!;
    [NotCopied] private Camera myCam = null!;

    protected override void OnCreated() => myCam = GetComponent<Camera>()!;

    public void InitSecondCam()
    {
        MapSlotCam.CopyFrom(myCam);
        MapSlotCam.Clear = CameraClear.DepthOnly;
        MapSlotCam.Depth = myCam.Depth - 1;
        MapSlotCam.Layers = SlotLayers;
    }
}
