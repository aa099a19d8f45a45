using System.Collections;
using Engine;
using ZarnGame.MiniMaxAI;

namespace ZarnGame.Client;

/// <summary>
/// A battle in which any card can be seen in use: <c>./run --scene PlayedCard --card 76</c>. Each "play" plays it once more.
/// With <c>--step play --after 0.5 --picture FILE</c> its effect can be looked at half a second later.
/// </summary>
public sealed class PlayedCardScene : Scene
{
    private const int Lasers = 75;

    public int CardId { get; set; } = Lasers;

    protected override void Build()
    {
        PlayCardScene.StartWith(Canvas, CardId, CardId, CardId, CardId);
        var battle = ClientBattleControllerBase.Instance!;
        battle.StartRoutine(Prepare(battle));
        Step("play", () => battle.StartRoutine(Play(battle)));
        Step("play again", () => battle.StartRoutine(Play(battle)));
    }

    private IEnumerator Prepare(ClientBattleControllerBase battle)
    {
        yield return WaitForTurn(battle);
        battle.playerInputs[0].handler!.HandleAction(new TestPIAction(0, CardNeeds.Give(battle, [CardId]), foolDirectDamageSecret: false));
    }

    private IEnumerator Play(ClientBattleControllerBase battle)
    {
        yield return WaitForTurn(battle);
        var (model, self) = (battle.dataModel, battle.dataModel.players[0]);
        var held = self.cardControl.hands.Values.FirstOrDefault(card => card.cardBaseExcel!.id == CardId);
        var uses = held is null ? [] : CardTargetGenerator.GetPIAList(model, self, held).ToList();
        var atRival = uses.Find(static use => use is UseCardPIAction { useCardInput.targetPlayerIndex: 1 });
        if ((atRival ?? uses.FirstOrDefault()) is { } chosen) battle.playerInputs[0].handler!.HandleAction(chosen);
        else Log.Warning(held is null ? $"Card {CardId} isn't in the hand any more" : $"Card {CardId} finds no target here");
        yield return null;
        yield return Prepare(battle);
    }

    private static object WaitForTurn(ClientBattleControllerBase battle) => Wait.Until(() =>
        battle.runtimeModel is { modelState: EBattleModelState.AcceptInputAction, currentPlayerIndex: 0 }
        && battle.displayActionQueue.Count + battle.playerInputActionQueue.Count == 0);
}
