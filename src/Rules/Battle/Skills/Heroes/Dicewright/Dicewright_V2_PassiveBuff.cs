/*
 * At turn start, returns a dice buff with a random face, unless the holder already has one queued.
 */
namespace ZarnGame;

/// <summary>All dice of the holder's throw show the same face.</summary>
public class Dicewright_V2_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    public override List<DisplayActionBase>? OnTurnStart(BattleModel model)
    {
        var holder = buffCarrier.ownerPlayer;
        if (holder.diceBuffQueue.Count > 0) return base.OnTurnStart(model);
        var (least, most) = (GameDefinitions.Instance.BATTLE_DICE_MINVALUE, GameDefinitions.Instance.BATTLE_DICE_MAXVALUE);
        // With no stored values the chance falls back to 0 instead of failing.
        var chance = model.storedRandomValues is [var value, ..] ? value : 0;
        // Both ends count, hence the + 1: faces from 1 to 6 make six choices.
        var face = least + RandomValue.ToIndex(chance, most - least + 1);
        return [new ApplyDiceBuffDA(holder.playerIndex, [new DiceBuff(face)])];
    }
}
