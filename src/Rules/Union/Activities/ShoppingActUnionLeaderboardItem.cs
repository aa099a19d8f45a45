using ProtoBuf;

namespace ZarnGame;

/// <summary>A union's row on the board of the shopping event.</summary>
[ProtoContract]
public class ShoppingActUnionLeaderboardItem
{
    /// <summary>Score and rank of a union or member without a record.</summary>
    public const int NotJoined = -2;

    [ProtoMember(30)] public TinyUnionData? tinyUnionData { get; set; }
    [ProtoMember(35)] public string unionActivityExcelId { get; set; } = "";
    [ProtoMember(40)] public string shoppingActivityTargetId { get; set; } = "";
    [ProtoMember(60)] public int firstItemQuantity { get; set; }
    [ProtoMember(70)] public int secondItemQuantity { get; set; }
    [ProtoMember(80)] public int thirdItemQuantity { get; set; }
    [ProtoMember(90)] public int targetItemQuantity { get; set; }
    /// <summary>Negative for a union that didn't join.</summary>
    [ProtoMember(110)] public long score { get; set; }
    [ProtoMember(120)] public int rank { get; set; }

    public ShoppingActUnionLeaderboardItem() { }

    /// <summary>The counts are those left over after the finished target items.</summary>
    public ShoppingActUnionLeaderboardItem(UnionShoppingActivityRecordDBEntity record, string activityExcelId, UnionDBEntity union, int rank)
    {
        tinyUnionData = new(union);
        unionActivityExcelId = activityExcelId;
        shoppingActivityTargetId = record.shoppingActivityTargetId;
        firstItemQuantity = record.firstItemShownQuantity;
        secondItemQuantity = record.secondItemShownQuantity;
        thirdItemQuantity = record.thirdItemShownQuantity;
        targetItemQuantity = record.targetItemQuantity;
        score = record.score;
        this.rank = rank;
    }

    public static ShoppingActUnionLeaderboardItem GetEmptyRecord(UnionDBEntity union, string activityExcelId, string targetId) => new()
    {
        tinyUnionData = new(union), unionActivityExcelId = activityExcelId, shoppingActivityTargetId = targetId, score = NotJoined, rank = NotJoined,
    };

    public int GetMaterialCount(int index) => index switch { 0 => firstItemQuantity, 1 => secondItemQuantity, 2 => thirdItemQuantity, _ => 0 };
}
