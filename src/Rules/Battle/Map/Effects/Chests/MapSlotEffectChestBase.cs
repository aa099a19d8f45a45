namespace ZarnGame;

/// <summary>One half of a chest. A passing player gets this half's mark; a player who holds the other half's mark opens the chest and gains attack.</summary>
public abstract class MapSlotEffectChestBase(MapSlotChestType side) : MapSlotEffectBase
{
    public readonly MapSlotChestType chestType = side;

    // Also called for a player who stops here, by their last step.
    public override List<DisplayActionBase> OnPlayerMoveThrough(PlayerBase player, BattleModel model)
    {
        var actions = new List<DisplayActionBase> { new PassChestSlotDA(player.playerIndex, chestType, player.currentSlot!.GetCoordinate()) };
        var marks = player.buffCarrier.buffDictionary.Values.OfType<AbstractChestBuff>().ToList();
        if (marks.Find(mark => mark.mapSlotChestType != chestType) is { } otherSide)
        {
            var attack = GameDefinitions.Instance.BATTLE_CHEST_GAINED_ATK;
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
