using System.Numerics;
using Engine;

namespace ZarnGame.Game;

// How the explorer plays battles, so that it also sees what comes late in them and after them.
public sealed partial class Explorer
{
    private const int MostStepsInABattle = 120;
    private const double LongestTurnOfOthers = 20;
    private const string ThrowButton = "btnDiceMain";

    private static readonly Vector3 SlotMiddle = new(0, 1.5f, 0);
    private static readonly Vector3 WonderMiddle = new(0, 6, 0);

    /// <summary>Many runs give battles up early, to see what comes after them. Others play them to the end.</summary>
    private readonly int stepsOfABattle;

    private int stepsInBattle;

    private ClientBattleControllerBase? Battle =>
        player.Read(static () =>
            ClientBattleControllerBase.Instance is { dataModel: not null } battle && battle.GetSelfPlayerBase() is not null ? battle : null);

    private BattleInputPanel1? Seat =>
        player.Read(static () => OverlapUIManager.Instance.IsPanelExist<BattleInputPanel1>() ? OverlapUIManager.Instance.GetPanel<BattleInputPanel1>() : null);

    /// <summary>Throws the dice or aims the chosen card. Everything else in a battle is buttons and cards, which any click finds.</summary>
    private void PlayOn()
    {
        if (Seat is not { } seat) return;
        if (player.Read(() => FindAim(seat)) is { } place) Do("aim at a slot", () => Host.Click(place));
        else if (random.Next(10) == 0 && player.Read(() => AnySlot(random)) is { } slot) Do("hold a slot", () => Hold(slot));
        else if (random.Next(2) == 0 && Host.IsShown(ThrowButton)) Do("throw the dice", () => Host.Click(ThrowButton));
        else Use(LeastTried(static _ => true));
    }

    /// <summary>Where a slot of the current battle is shown; <c>null</c> before the board has any.</summary>
    public static Vector2? AnySlot(SeededRandom random) =>
        AnyOf(ClientBattleControllerBase.Instance!.slotBehaTable.Values.SelectMany(static row => row.Values)
            .Select(static slot => slot.Transform.Position + SlotMiddle), random);

    private static Vector2? AnyOf(IEnumerable<Vector3> places, SeededRandom random) =>
        places.ToList() is { Count: > 0 } found ? ScreenPoints.FromWorld(found[random.Next(found.Count)], Camera.Main) : null;

    /// <summary>Where to click for the card that waits for a target; <c>null</c> if none does.</summary>
    private Vector2? FindAim(BattleInputPanel1 seat)
    {
        if (seat.bottomArea is not { currentCard: { } card, usingCardInput: { } input } area
            || area.currentState is not (EBattleBState.CardDistance or EBattleBState.ChooseCharacterOverHead)) return null;
        var battle = ClientBattleControllerBase.Instance!;
        var places = card.GetDistance().rule == EDistanceRule.Wonders
            ? battle.wonderBehaTable.Values.Where(view => card.FitsWonder(view.wonder!, battle.runtimeModel, input))
                .Select(static view => view.Transform.Position + WonderMiddle)
            : area.currentState == EBattleBState.ChooseCharacterOverHead
                ? battle.runtimeModel.alivePlayers.Where(player => Fits(player.Place, player.playerIndex))
                    .Select(player => battle.GetCharacter(player.playerIndex)!.Transform.Position + SlotMiddle)
                : battle.slotBehaTable.Values.SelectMany(static row => row.Values).Where(slot => Fits(new(slot.x, slot.y), input.targetPlayerIndex))
                    .Select(static slot => slot.Transform.Position + SlotMiddle);
        return AnyOf(places, random);

        bool Fits(MapSlotCoordinate slot, int playerIndex)
        {
            var aimed = input.Clone();
            aimed.targetSlot = slot;
            aimed.targetPlayerIndex = playerIndex;
            return card.IsGoodAim(battle, aimed);
        }
    }

    private void WaitForOwnTurn()
    {
        for (double waited = 0; waited < LongestTurnOfOthers && IsTurnOfOthers; waited++) Host.Wait(1);
    }

    private bool IsTurnOfOthers => Battle is { IsEnding: false, runtimeModel: { modelState: not EBattleModelState.Finish } model } battle
        && (model.modelState == EBattleModelState.Running || model.currentPlayerIndex != player.Read(battle.GetSelfPlayerBase)!.playerIndex);

    private void EndBattle()
    {
        if (random.Next(2) == 0) WinBattle();
        else GiveUpBattle();
    }

    private void WinBattle()
    {
        if (game.Server.Run(() => game.Server.Get<BattleRooms>().RoomOf(player.Key) is not null))
            Do("the opponents give up", () => game.Server.WinBattleOf(player.Key));
        else GiveUpBattle();
    }

    /// <summary>Whoever is out of a battle leaves it, for the others may fight on for many minutes.</summary>
    private void GiveUpBattle()
    {
        if (Battle is not { IsEnding: false } battle) return;
        var self = player.Read(battle.GetSelfPlayerBase)!;
        if (battle.playerInputs[self.playerIndex].handler is not { } hand) return;
        if (self.concedeStatus is EConcedeStatus.ConcedeConfirm) Do("leave the battle", () => player.Read(() => hand.LeaveRoom(self.playerIndex, out _)));
        else Do("give up", () => player.Read(() => hand.Concede(self.playerIndex, EConcedeAction.WantToConcede, out _)));
    }
}
