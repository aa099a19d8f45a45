using Engine;

namespace ZarnGame.Ui;

/// <summary>What is drawn over what on the stage.</summary>
public static class SortingLayerExtension
{
    public static readonly int SORTINGORDER_WONDER = 100;
    public static readonly int SORTINGORDER_NPC = 200;
    public static readonly int SORTINGORDER_PLAYER_INACTIVE = 300;
    public static readonly int SORTINGORDER_PLAYER_ACTIVE = 350;
    public static readonly int SORTINGORDER_EFFECT = 400;
    public static readonly int SORTINGORDER_TURNCOUNT = 1;

    /// <summary>The layer is for those whose turn it is.</summary>
    public static bool IsActive(this SortingLayerNames layer) => (int)layer % 10 == 1;

    /// <summary>The board's farther half is drawn first.</summary>
    public static SortingLayerNames LayerOfCell(int x, int y) => x < y ? SortingLayerNames.BackObjectLayer : SortingLayerNames.FrontObjectLayer;

    /// <summary>Tells the engine the layers' names.</summary>
    public static void DefineLayers()
    {
        LayerNames.Objects.Define("Player", 9);
        LayerNames.Objects.Define("Outline", 10);
        foreach (var layer in Enum.GetValues<SortingLayerNames>()) LayerNames.Sorting.Define($"{layer}", (int)layer);
    }
}
