/*
 * Pools the ingredients of a union's members and works out how many target items they make. The
 * origin quantities are running totals that are never reduced here; the target count, the shown
 * quantities and the score are derived from them. AbsorbData adds a member's record and calls
 * UpdateScore, which can be repeated without counting anything twice.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>What a union has collected in the shopping event.</summary>
[ProtoContract]
public class UnionShoppingActivityRecordDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int ShoppingKey { get; set; }
    [ProtoMember(30)] public int UnionKey { get; set; }
    [ProtoMember(40)] public string shoppingActivityTargetId { get; set; } = "";
    [ProtoMember(50)] public int targetItemQuantity { get; set; }
    [ProtoMember(60)] public int firstItemOriginQuantity { get; set; }
    [ProtoMember(70)] public int secondItemOriginQuantity { get; set; }
    [ProtoMember(80)] public int thirdItemOriginQuantity { get; set; }
    [ProtoMember(90)] public long score { get; set; }
    [ProtoMember(101)] public int firstItemShownQuantity { get; set; }
    [ProtoMember(102)] public int secondItemShownQuantity { get; set; }
    [ProtoMember(103)] public int thirdItemShownQuantity { get; set; }

    public UnionShoppingActivityRecordDBEntity() { }

    public UnionShoppingActivityRecordDBEntity(int shoppingKey, int unionKey, string targetId) =>
        (ShoppingKey, UnionKey, shoppingActivityTargetId) = (shoppingKey, unionKey, targetId);

    /// <summary>
    /// Adds the member's full quantities, so absorbing a record that has grown since an earlier
    /// call would count its older units again.
    /// </summary>
    public void AbsorbData(UnionShoppingActMemberRecordDBEntity member)
    {
        firstItemOriginQuantity += member.firstItemQuantity;
        secondItemOriginQuantity += member.secondItemQuantity;
        thirdItemOriginQuantity += member.thirdItemQuantity;
        UpdateScore();
    }

    /// <summary>Makes as many target items as the ingredients allow; they and the left-over units score.</summary>
    public void UpdateScore()
    {
        // Unless there are exactly three components and a target row, the derived values keep
        // their last state although the totals may have grown.
        if (ShoppingActComponentExcelManager.Instance.GetComponentList(shoppingActivityTargetId) is not [var first, var second, var third]
            || ShoppingActTargetExcelManager.Instance.GetDataByID(shoppingActivityTargetId) is not { } target) return;

        // The scarcest ingredient decides. With 7, 9 and 2 units and needs of 2, 3 and 1 the sets
        // are 3, 3 and 2, so 2 items are made.
        targetItemQuantity = Math.Min(
            Sets(firstItemOriginQuantity, first), Math.Min(Sets(secondItemOriginQuantity, second), Sets(thirdItemOriginQuantity, third)));
        // What is left after the items are made: in that example 7 - 4 = 3, 9 - 6 = 3 and 2 - 2 =
        // 0.
        firstItemShownQuantity = firstItemOriginQuantity - targetItemQuantity * first.neededQuantity;
        secondItemShownQuantity = secondItemOriginQuantity - targetItemQuantity * second.neededQuantity;
        thirdItemShownQuantity = thirdItemOriginQuantity - targetItemQuantity * third.neededQuantity;
        score = targetItemQuantity * target.score
            + firstItemShownQuantity * first.score + secondItemShownQuantity * second.score + thirdItemShownQuantity * third.score;
    }

    /// <summary>
    /// Integer division drops an incomplete set. A need of 0 gives 0 sets, which avoids a division
    /// by zero and, through the minimum, means that no target item is made.
    /// </summary>
    private static int Sets(int units, ShoppingActComponentExcelEntity component) => component.neededQuantity == 0 ? 0 : units / component.neededQuantity;
}
