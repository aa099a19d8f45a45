/*
 * Counts the cards its holder uses and heals when the count is full. OnUseCard only reads the
 * counter and describes the change in a ModifyBuffDA; the counter itself moves in ModifySelf, so
 * building the actions leaves it as it was.
 */
namespace ZarnGame;

/// <summary>Heals its holder every few cards.</summary>
public class Pimsy_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    private readonly int cardCount = (int)levelRow.param1;
    private readonly int gainLife = (int)levelRow.param2;
    /// <summary>Cards since the last heal.</summary>
    private int rememberCardCount;

    public override List<DisplayActionBase>? OnUseCard(PlayerBase player, UsingCardInput input, BattleModel model, bool isFromDeck)
    {
        // The card being used counts too. With a cardCount of 3 and two remembered cards, 2 + 1
        // reaches 3: the holder is healed and the change is -2, which brings the counter back to
        // 0.
        var heals = rememberCardCount + 1 >= cardCount;
        return
        [
            .. heals ? [new ReceiveDamageDA(player.playerIndex, SkillDamage.Heal(player.playerIndex, gainLife))] : Array.Empty<DisplayActionBase>(),
            new ModifyBuffDA(player.playerIndex, buffId, [heals ? -rememberCardCount : 1], this),
        ];
    }

    public override void ModifySelf(List<float> value)
    {
        // The value is a difference, not a new total. A list that doesn't hold exactly one value
        // is ignored.
        if (value is [var change]) rememberCardCount += (int)change;
    }
}
