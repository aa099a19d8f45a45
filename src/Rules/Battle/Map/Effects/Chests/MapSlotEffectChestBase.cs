namespace ZarnGame;

/// <summary>
/// One side of a chest. Whoever passes gets the side's mark; with the other side's mark in hand he opens the chest and
/// hits harder from then on.
/// </summary>
public abstract class MapSlotEffectChestBase(MapSlotChestType side) : MapSlotEffectBase
{
    public readonly MapSlotChestType chestType = side;

    // A player who stops has passed too: his last step calls this like every other.
    public override List<DisplayActionBase> OnPlayerMoveThrough(PlayerBase player, BattleModel model)
    {
        var actions = new List<DisplayActionBase> { new PassChestSlotDA(player.playerIndex, chestType, player.currentSlot!.GetCoordinate()) };
        var marks = player.buffCarrier.buffDictionary.Values.OfType<AbstractChestBuff>().ToList();
        if (marks.Find(mark => mark.mapSlotChestType != chestType) is { } otherSide)
        {
            int attack = GameDefinitions.Instance.BATTLE_CHEST_GAINED_ATK;
            actions.Add(new RemoveBuffDA(player.playerIndex, otherSide.BuffId));
            actions.AddRange(player.buffCarrier.AddBuff(new ChestAttackBuff(attack, player.playerIndex), model));
            actions.Add(new ChestSlotAtkBuffPerformanceDA(attack, player.playerIndex));
        }
        else if (marks.Count == 0)
        {
            AbstractChestBuff mark = chestType == MapSlotChestType.ChestLeft ? new ChestLeftBuff() : new ChestRightBuff();
            mark.casterIndex = player.playerIndex;
            actions.AddRange(player.buffCarrier.AddBuff(mark, model));
        }
        return actions;
    }
}

public enum MapSlotChestType
{
    ChestLeft = 0,
    ChestRight = 1,
}
