using Engine;

namespace ZarnGame.Ui;

/// <summary>The layers by which cameras and rays choose objects.</summary>
public enum LayerIndex
{
    PostProcessing = 8,
    BattleBackDecos = 22,
    BattleFrontDecos = 23,
    BattleDice = 24,
    BattleFloor = 25,
    HomelandPreview = 26,
    BattleBackground = 27,
    BattleWonders = 28,
    BattleMapSlotEmpty = 29,
    BattleMapSlot = 30,
    BattleOthers = 31,
}

public static class GameobjectLayer
{
    public static int GetLayerIndex(LayerIndex layer) => (int)layer;

    /// <summary>The layer alone, as a set for cameras and rays.</summary>
    public static int GetSingleLayerIndex(LayerIndex layer) => 1 << (int)layer;

    /// <summary>Several layers as one set.</summary>
    public static int GetMultiLayerIndex(IEnumerable<LayerIndex> layers) => layers.Aggregate(0, static (set, layer) => set | (1 << ((int)layer % 32)));

    /// <summary>Moves the object and all below it to a layer.</summary>
    public static void SetLayerRecursively_Morvia(this SceneObject thing, int layer)
    {
        thing.ObjectLayer = layer;
        foreach (var child in thing.Transform.Children) child.Object.SetLayerRecursively_Morvia(layer);
    }
}
