namespace ZarnGame;

/// <summary>Gains mana whenever anything but the price of a card hurts her.</summary>
public class Sorrel_Witch_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    private readonly int increasePoint = (int)levelRow.param1;

    public override List<DisplayActionBase>? OnTakeDamage(PlayerBase player, DamageData damage, BattleModel model) =>
        damage.damageSource == EDamageSourceType.UseCard ? [] :
        [
            new ModifyManaDA(player.playerIndex, increasePoint, EModifyManaSourceType.CharSkill, useSound: false, shouldLog: false, showUI: true),
        ];
}
