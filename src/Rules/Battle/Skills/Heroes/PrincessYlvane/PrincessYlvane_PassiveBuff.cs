/*
 * Swaps time bombs for the holder's own kind, and gives a dice buff to players met on the way. The
 * explosion isn't started here; it belongs to the bomb that TransferToPY_TimeBombBuff returns.
 */
namespace ZarnGame;

/// <summary>Time bombs explode on the players that the holder meets, and those players then throw sixes.</summary>
public class PrincessYlvane_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    private const int Six = 6;

    public override bool CheckToReplaceBuff(AbilityBuffBase buff, out AbilityBuffBase outputBuff)
    {
        // The type test also matches classes derived from TimeBombBuff. Other buffs are handed
        // back unchanged with false.
        var isBomb = buff is TimeBombBuff;
        outputBuff = isBomb ? ((TimeBombBuff)buff).TransferToPY_TimeBombBuff() : buff;
        return isBomb;
    }

    public override List<DisplayActionBase>? OnPlayerMoveThrough(BattleModel model) => AddSixStep(model);

    /// <summary>
    /// An ally who walks past gets nothing, whereas AddSixStep includes allies when the holder is
    /// the one who moves.
    /// </summary>
    public override List<DisplayActionBase>? OnOtherPlayerPassBy(BattleModel model, PlayerBase walkingPlayer) =>
        walkingPlayer.IsAllyOf(buffCarrier.ownerPlayer) ? [] : [AddSingleSixStepDA(walkingPlayer)];

    /// <summary>Also for allies.</summary>
    public List<DisplayActionBase>? AddSixStep(BattleModel model) =>
        Ramming.Meet(buffCarrier.ownerPlayer, model, static (player, _) => [AddSingleSixStepDA(player)], alsoAllies: true);

    public static ApplyDiceBuffDA AddSingleSixStepDA(PlayerBase player) => new(player.playerIndex, [new DiceBuff(Six)]);
}
