/*
 * When the buff is added, a player who brought the wanted card gets further copies of it through
 * GainOneCardDA actions.
 */
namespace ZarnGame;

/// <summary>Copies of the card for the slot deck.</summary>
public class BringCardGainSlotCardBuff(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : CardBonusBuffBase(startGameBuff, indexList)
{
    public override List<DisplayActionBase>? OnAddThis(BattleModel model, int playerIndex)
    {
        var player = model.players[playerIndex];
        if (!HasBrought(player)) return [];
        // Without a level row the copies are level 1.
        var level = model.GetArenaSlotCard(player.info.playerAccountLevel, desireCardID).cardLevelExcel?.cardLevel ?? 1;
        // One action per copy: a value of 3 gives three, 0 gives none, and a negative one makes
        // Range throw.
        return [.. Enumerable.Range(0, value).Select(_ => new GainOneCardDA(
            playerIndex, desireCardID, level, ECardGetType.Block, targetIndex: -1, canGetMoreCards: false, closeAnimation: true))];
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(CardName, value, CardName);
}
