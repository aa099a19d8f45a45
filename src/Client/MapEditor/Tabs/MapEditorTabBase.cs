using Engine;

namespace ZarnGame.Client;

/// <summary>One way of changing the map. Exactly one tab is open, and it is told of every selected cell.</summary>
[NeedsRect]
public abstract class MapEditorTabBase : Component
{
    [NotCopied] private bool isInit;

    protected MapEditor Editor => GetComponentInParent<MapEditor>()!;
    protected FullMapData Map => Editor.mapData;

    public virtual void OnTabOpen()
    {
        if (!isInit) init();
        isInit = true;
    }

    public virtual void OnTabClose() { }

    /// <param name="shouldExecuteFunction">True for a click; false if the cell is only selected again.</param>
    public virtual void OnClick_MapGridSlot(MapSlotBehavior view, bool shouldExecuteFunction) { }

    /// <summary>Runs when the tab is first opened.</summary>
    protected virtual void init() { }
}
