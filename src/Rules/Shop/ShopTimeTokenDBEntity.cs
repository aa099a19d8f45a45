/*
 * Keeps a player's use count for one token and decides whether the token may be used again.
 * tokenId leads to the token's table row, checkUsage holds usedTimes against that row's limit, and
 * canUse reduces the result to yes or no. The check doesn't look at lastUseTime, so usedTimes must
 * already be the count for the current day.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>How often a player has used a token that an advertisement gives.</summary>
[ProtoContract]
public class ShopTimeTokenDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public string tokenId { get; set; } = "";
    [ProtoMember(40)] public DateTime lastUseTime { get; set; }
    /// <summary>Today.</summary>
    [ProtoMember(50)] public int usedTimes { get; set; }
    [ProtoMember(60)] public int balance_value { get; set; }
    [ProtoMember(65)] public int total_client_use_times { get; set; }
    [ProtoMember(70)] public DateTime server_lastUseTime { get; set; }
    [ProtoMember(80)] public int total_server_use_times { get; set; }

    public ShopTimeTokenDBEntity() { }

    public ShopTimeTokenDBEntity(string playerKey, string tokenId, int usedTimes) =>
        (PlayerKey, this.tokenId, this.usedTimes) = (playerKey, tokenId, usedTimes);

    public AdTokenExcelEntity? tokenExcel => AdTokenExcelManager.Instance.GetDataByID(tokenId);

    /// <summary>
    /// With usableTimesPerDay at 3, a usedTimes of 2 still succeeds and 3 gives TokenNotEnough. A
    /// token without a row matches neither pattern and ends in UnknowError, as does another
    /// constraint type.
    /// </summary>
    public GameOPResultCode checkUsage => tokenExcel switch
    {
        { constraintType: TimeTokenConstraintType.NoConstraint } => GameOPResultCode.Success,
        { constraintType: TimeTokenConstraintType.TimesPerDay } token =>
            usedTimes < token.usableTimesPerDay ? GameOPResultCode.Success : GameOPResultCode.ShopItemPayment_TokenNotEnough,
        _ => GameOPResultCode.UnknowError,
    };

    public bool canUse => checkUsage.IsGeneralSuccsess();

    public override string ToString() => "";
}
