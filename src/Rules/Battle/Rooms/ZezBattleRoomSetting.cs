using ProtoBuf;

namespace ZarnGame;

/// <summary>The battle room that a player is sent to.</summary>
[ProtoContract]
public partial class ZezBattleRoomSetting
{
    [ProtoMember(10)] public bool usingServant { get; set; }
    [ProtoMember(20)] public string servantIp { get; set; } = "";
    [ProtoMember(30)] public int servantPort { get; set; }
    [ProtoMember(40)] public int roomId { get; set; }
    [ProtoMember(50)] public string password { get; set; } = "";
    [ProtoMember(60)] public DateTime battleStartTime { get; set; }
    [ProtoMember(100, IsRequired = true)] public BattleSetting battleSetting { get; set; } = new();

    /// <summary>Not sent. <c>null</c> outside campaigns.</summary>
    public CustomFightCombinedData? customFightData => battleSetting.targetCampaignId == "" ? null : new(battleSetting.targetCampaignId, isCampaignId: true);

    /// <summary>Not sent. -1 outside the fair-fight event.</summary>
    public int fairFightEventKey { get; set; } = -1;
}
