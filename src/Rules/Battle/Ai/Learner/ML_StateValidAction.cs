namespace ZarnGame;

public record ML_SlotInfo(int index, bool hasMinion, int MinionOwner = -1);

/// <summary>The block of a state that says what a player can do. No battle builds it.</summary>
public class ML_StateValidAction(PlayerBase ownerPlayer, PlayerBase enemyPlayer, List<ML_SlotInfo> slotList) : ML_DataBase
{
    /// <summary>No card is ever flagged as usable; a card that the player can't pay for adds a zero for each slot.</summary>
    public override List<int> GetMLEncode()
    {
        var hand = ownerPlayer.cardControl.hands.Values;
        var unaffordable = hand.Count(card => ownerPlayer.currentMana < card.GetCost());
        return [0, Flag(ownerPlayer.activeSkillCard.IsSkillUsable), 1, .. new int[hand.Count + unaffordable * slotList.Count]];
    }

    /// <summary>For each slot of the ring, whether the target player or one of their minions is within the distance.</summary>
    public List<int> GenerateSpellUsableList(bool isAttack, int distance)
    {
        var target = isAttack ? enemyPlayer : ownerPlayer;
        var count = slotList.Count;
        return [.. Enumerable.Range(0, count).Select(slot => Flag(
            Enumerable.Range(slot - distance, 2 * distance + 1).Any(near => Holds((near % count + count) % count))))];

        bool Holds(int position) => position == target.currentSlot?.counterClockwiseIndex
            || (slotList[position].hasMinion && slotList[position].MinionOwner == target.playerIndex);
    }
}
