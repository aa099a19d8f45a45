/*
 * Answers a refresh with the new shops, the time and levels it was made at, and the fortune and
 * chest cards. An answer that gives only a result leaves the tables null, the levels 0 and the
 * time at DateTime.MinValue.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class RefreshShopItemResponse : ResponseBase
{
    /// <summary>
    /// The numbers identify the fields in the serialized message, so they must stay as they are,
    /// while gaps and the order of declaration don't matter.
    /// </summary>
    [ProtoMember(1)] public GameOPResultCode result;
    [ProtoMember(20)] public Dictionary<string, ShopMainDBEntity>? refreshedShopTable;
    [ProtoMember(30)] public DateTime lastRefreshTime;
    [ProtoMember(35)] public int lastRefreshArenaLv;
    [ProtoMember(37)] public int lastRefreshPlayerLv;
    [ProtoMember(40)] public List<FortuneCardDBEntity>? fortuneCards;
    [ProtoMember(50)] public Dictionary<string, List<ChestFixCardDBEntity>>? chestFixCardTable;

    public RefreshShopItemResponse() { }

    public RefreshShopItemResponse(
        GameOPResultCode result,
        Dictionary<string, ShopMainDBEntity>? refreshedShopTable = null,
        DateTime lastRefreshTime = default,
        int lastRefreshArenaLv = 0,
        int lastRefreshPlayerLv = 0,
        List<FortuneCardDBEntity>? fortuneCards = null,
        Dictionary<string, List<ChestFixCardDBEntity>>? chestFixCardTable = null)
    {
        this.result = result;
        this.refreshedShopTable = refreshedShopTable;
        this.lastRefreshTime = lastRefreshTime;
        this.lastRefreshArenaLv = lastRefreshArenaLv;
        this.lastRefreshPlayerLv = lastRefreshPlayerLv;
        this.fortuneCards = fortuneCards;
        this.chestFixCardTable = chestFixCardTable;
    }

    public override int Code => (int)RelayOperationCode.RefreshShopItemOperation;
}
