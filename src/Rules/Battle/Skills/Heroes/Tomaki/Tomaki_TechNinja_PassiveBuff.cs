/*
 * Reacts to a played card by giving each enemy of the holder one dice buff of value 1. It acts
 * only if PlayedCard yields a card whose base row has an id listed in placemetCardIDs; otherwise
 * the list is empty.
 */
namespace ZarnGame;

/// <summary>Certain traps make all enemies throw ones.</summary>
public class Tomaki_TechNinja_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    private static readonly int[] placemetCardIDs = [1, 18];

    public override List<DisplayActionBase>? OnUseCard(PlayerBase player, UsingCardInput input, BattleModel model, bool isFromDeck)
    {
        if (PlayedCard(player, input, isFromDeck)?.cardBaseExcel is not { } row || !placemetCardIDs.Contains(row.id)) return [];
        return [.. model.getEnemyPlayer(player.playerIndex).Select(static enemy => new ApplyDiceBuffDA(enemy.playerIndex, [new DiceBuff(1)]))];
    }
}
