using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>Finds on the stage what a handler can't do without.</summary>
public static class StageSearch
{
    public static BattleCharacter FindCharacter(this ClientBattleControllerBase controller, int playerIndex, IDAHandlerBase? handler = null) =>
        controller.GetCharacter(playerIndex) is { } found ? found : throw new BattleDisplayException(handler, "Cannot found Character");

    /// <summary>The middle of the player's slot, or their token's position if they have none.</summary>
    public static Vector3 PlaceOf(this ClientBattleControllerBase controller, int playerIndex) =>
        controller.runtimeModel.players[playerIndex].currentSlot is { } slot
            ? BattleDisplayUtilities.getPositionByGridSlot(slot.x, slot.y)
            : controller.FindCharacter(playerIndex).Transform.Position;

    /// <summary>The local player's input panel; <c>null</c> in battles that are only watched.</summary>
    public static BattleInputPanel1? GetInputPanel(this ClientBattleControllerBase controller) =>
        controller.playerInputs.Values.OfType<OskraBattleInputExecutorBase>().Select(static seat => seat.reciever).OfType<BattleInputPanel1>().FirstOrDefault();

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

    /// <summary>Whether the battle only decorates a screen; it then leaves camera, time and panels alone.</summary>
    public static bool IsOnlyWatched(this ClientBattleControllerBase controller) =>
        controller.GetConnectionType() is EBattleConnectionType.Demo or EBattleConnectionType.HomelandEditor;
}
