namespace ZarnGame;

/// <summary>Draws slots anew when what they do has changed.</summary>
public static class SlotFaceDisplay
{
    /// <summary>All that do something.</summary>
    public static void ShowSlotFaces(this ClientBattleControllerBase controller)
    {
        var map = controller.runtimeModel.mapData;
        foreach (var view in controller.SlotViews())
        {
            if (view.SlotData?.SlotEffect is MapSlotEffect_Wonder linked) view.SetTexture(ShowPreEffect: false, map.GetWonderObject(linked.linkWonderId));
            else if (!IsNoneSlot(view.SlotData?.SlotEffect)) view.SetTexture(ShowPreEffect: false, wonder: null);
        }
    }

    /// <summary>Those of a wonder, in its owner's colour.</summary>
    public static void ShowSlotsOf(this ClientBattleControllerBase controller, WonderSundry wonder)
    {
        foreach (var view in controller.SlotViews())
        {
            if (view.SlotData is { SlotEffect: MapSlotEffect_Wonder linked } slot && linked.linkWonderId == wonder.index) view.SetData(slot, wonder, ShowPreEffect: false);
        }
    }

    /// <summary>One of the empty slots that maps are made with.</summary>
    public static bool IsNoneSlot(MapSlotEffectBase? effect) =>
        effect is MapSlotEffect_None or MapSlotEffect_None2 or MapSlotEffect_None3 or MapSlotEffect_None4;

    private static IEnumerable<MapSlotBehavior> SlotViews(this ClientBattleControllerBase controller) =>
        controller.slotBehaTable.Values.SelectMany(static column => column.Values);
}
