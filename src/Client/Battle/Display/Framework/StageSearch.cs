using System.Numerics;

namespace ZarnGame;

/// <summary>Finds on the stage what a handler can't do without.</summary>
public static class StageSearch
{
    public static BattleCharacter FindCharacter(this ClientBattleControllerBase controller, int playerIndex, IDAHandlerBase? handler = null) =>
        controller.GetCharacter(playerIndex) is { } found ? found : throw new BattleDisplayException(handler, "Cannot found Character");

    /// <summary>The middle of the player's slot; without one, where his token is.</summary>
    public static Vector3 PlaceOf(this ClientBattleControllerBase controller, int playerIndex) =>
        controller.runtimeModel.players[playerIndex].currentSlot is { } slot
            ? BattleDisplayUtilities.getPositionByGridSlot(slot.x, slot.y)
            : controller.FindCharacter(playerIndex).Transform.Position;

    /// <summary>The panel of the player at this device; none in battles that he only watches.</summary>
    public static BattleInputPanel1? GetInputPanel(this ClientBattleControllerBase controller) =>
        controller.playerInputs.Values.OfType<OskraBattleInputExecutorBase>().Select(static seat => seat.reciever).OfType<BattleInputPanel1>().FirstOrDefault();

    /// <summary>After a jump the way ahead is another, which matters to the player whose turn it is.</summary>
    public static void ShowStepsOfCurrent(this ClientBattleControllerBase controller, int playerIndex)
    {
        if (playerIndex == controller.runtimeModel.currentPlayerIndex) controller.CreateStepNumbers();
    }

    /// <summary>Each slot that does something shows it.</summary>
    public static void ShowSlotEffects(this ClientBattleControllerBase controller)
    {
        foreach (var view in controller.slotBehaTable.Values.SelectMany(static column => column.Values))
        {
            var effect = view.SlotData?.SlotEffect;
            var wonder = effect is MapSlotEffect_Wonder linked ? controller.runtimeModel.mapData.GetWonderObject(linked.linkWonderId) : null;
            if (!IsNoneSlot(effect)) view.SetTexture(ShowPreEffect: false, wonder);
        }
    }

    public static bool IsNoneSlot(MapSlotEffectBase? effect) =>
        effect is MapSlotEffect_None or MapSlotEffect_None2 or MapSlotEffect_None3 or MapSlotEffect_None4;

    /// <summary>Battles that decorate a screen leave camera, time and panels alone.</summary>
    public static bool IsOnlyWatched(this ClientBattleControllerBase controller) =>
        controller.GetConnectionType() is EBattleConnectionType.Demo or EBattleConnectionType.HomelandEditor;
}
