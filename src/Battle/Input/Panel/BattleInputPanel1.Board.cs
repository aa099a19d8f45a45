/*
 * Marks slots and wonders while a card is aimed: KestrandeSlot_Distance shows the possible
 * targets, KestrandeSlot_Area what the chosen one will hit. Both clear the earlier marks, then
 * branch on the card's distance rule: wonders are marked here through their views, everything else
 * is left to QuibSlotController. Without a battle or slot controller the marks concerned are
 * skipped.
 */
namespace ZarnGame.Battle;

// What lights up on the board while a card is aimed.
public partial class BattleInputPanel1
{
    /// <summary>
    /// A copy, so the loops don't run over the live table; empty when there is no battle.
    /// </summary>
    private static ICollection<WonderBehavior> Wonders => ClientBattleControllerBase.Instance?.wonderBehaTable.Values.ToList() ?? [];

    public void RemoveAllSlotEffects()
    {
        if (QuibSlotController.instance is { } marks)
        {
            marks.ClearAllSlots();
            marks.SetArrowHide();
        }
        KestrandeSlot_RemoveAllWonder();
    }

    public void KestrandeSlot_RemoveAllWonder()
    {
        foreach (var view in Wonders)
        {
            view.SetNotBlink();
            view.SetSelectFrame(false);
        }
    }

    /// <summary>Where the card may be used.</summary>
    public void KestrandeSlot_Distance(AbstractZarnCardBase card, UsingCardInput input)
    {
        RemoveAllSlotEffects();
        if (card.GetDistance().rule != EDistanceRule.Wonders)
        {
            if (QuibSlotController.instance is { } marks) marks.SetCastFunction_Kestrande_Distance(card, input);
            return;
        }
        foreach (var view in Wonders)
        {
            if (view.wonder is { } wonder && card.FitsWonder(wonder, Executor.controller.dataModel, input)) view.SetBlink_01();
        }
    }

    /// <summary>What it will hit.</summary>
    public void KestrandeSlot_Area(AbstractZarnCardBase card, UsingCardInput input)
    {
        RemoveAllSlotEffects();
        if (card.GetDistance().rule != EDistanceRule.Wonders)
        {
            if (QuibSlotController.instance is { } marks) marks.SetCastFunction_Kestrande_AOE(card, input);
            return;
        }
        foreach (var view in Wonders)
        {
            // Under the Wonders rule otherParam1 holds the index of the chosen wonder. A view
            // without a wonder yields null, which equals no index.
            if (view.wonder?.index == input.otherParam1) view.SetBlink_02();
        }
        Kestrande_SetSelectWonder(input.otherParam1);
    }

    public void Kestrande_SetSelectWonder(int index)
    {
        // Sets the frame on or off for each view, so index 2 frames wonder 2 and takes the frame
        // from the one chosen before.
        foreach (var view in Wonders) view.SetSelectFrame(view.wonder?.index == index);
    }

    public void Kestrande_SetSelectSlot(int x, int y)
    {
        if (QuibSlotController.instance is { } marks) marks.SetSingleSelectMark(x, y);
    }

    /// <summary>
    /// Stops the blinking of the battle's slot and wonder views, but touches neither the selection
    /// frames nor the marks of QuibSlotController, as RemoveAllSlotEffects does.
    /// </summary>
    internal void ResetAllSlots()
    {
        if (ClientBattleControllerBase.Instance is not { } battle) return;
        foreach (var view in battle.slotBehaTable.Values.SelectMany(static row => row.Values)) view.SetNotBlink();
        foreach (var view in Wonders) view.SetNotBlink();
    }
}
