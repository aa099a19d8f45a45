/*
 * Sums up the three ingredients that a member has gathered for one shopping target, and the score
 * they are worth. AbsorbData merges another record into this one and then has UpdateScore work out
 * the score from the new totals.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>What a member has brought home from battles of the shopping event.</summary>
[ProtoContract]
public class UnionShoppingActMemberRecordDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int ShoppingKey { get; set; }
    [ProtoMember(25)] public int UnionKey { get; set; }
    [ProtoMember(30)] public string MemberKey { get; set; } = "";
    [ProtoMember(35)] public int StageKey { get; set; }
    [ProtoMember(40)] public string shoppingActivityTargetId { get; set; } = "";
    [ProtoMember(50)] public int brKey { get; set; }
    [ProtoMember(51)] public int brPlayerKey { get; set; }
    [ProtoMember(60)] public int firstItemQuantity { get; set; }
    [ProtoMember(70)] public int secondItemQuantity { get; set; }
    [ProtoMember(80)] public int thirdItemQuantity { get; set; }
    [ProtoMember(90)] public int joinedTimes { get; set; }
    [ProtoMember(100)] public DateTime recordTime { get; set; }
    [ProtoMember(110)] public long score { get; set; }

    /// <summary>
    /// The index counts from 0, and one outside 0 to 2 gives 0.
    /// </summary>
    public int GetComponentCount(int index) => index switch { 0 => firstItemQuantity, 1 => secondItemQuantity, 2 => thirdItemQuantity, _ => 0 };

    public void UpdateScore()
    {
        // The pattern matches only a list of exactly three components, whose order must be that of
        // the quantities; otherwise the old score stays. With component scores 1, 2 and 3 and
        // quantities 4, 0 and 2 the score is 4 + 0 + 6 = 10.
        if (ShoppingActComponentExcelManager.Instance.GetComponentList(shoppingActivityTargetId) is [var first, var second, var third])
            score = first.score * firstItemQuantity + second.score * secondItemQuantity + third.score * thirdItemQuantity;
    }

    /// <summary>Adds a later battle; this record then names that battle's time and replay.</summary>
    public void AbsorbData(UnionShoppingActMemberRecordDBEntity other)
    {
        firstItemQuantity += other.firstItemQuantity;
        secondItemQuantity += other.secondItemQuantity;
        thirdItemQuantity += other.thirdItemQuantity;
        joinedTimes += other.joinedTimes;
        // Overwritten without comparing times, so records have to be absorbed from oldest to
        // newest. The keys of this record are kept, and the caller must pass one that belongs with
        // it.
        recordTime = other.recordTime;
        brKey = other.brKey;
        brPlayerKey = other.brPlayerKey;
        UpdateScore();
    }

    public override string ToString() =>
        $"Union_Shop_Act_Member_Record: key = {Key}, shoppingKey ={ShoppingKey}, unionKey ={UnionKey},playTime = {recordTime}";
}
