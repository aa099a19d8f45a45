/*
 * Stores one player's record for one campaign: tries, wins and when it was finished. The
 * constructor with parameters starts a new record, and the empty one lets protobuf-net create an
 * object before filling it.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>How a player has done in a campaign.</summary>
[ProtoContract]
public class PlayerCampaignDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public EMissionType mission_type { get; set; }
    /// <summary>The campaign's id.</summary>
    [ProtoMember(40)] public string mission_id { get; set; } = "";
    [ProtoMember(55)] public string param1 { get; set; } = "";
    [ProtoMember(60)] public DateTime FinishTime { get; set; }
    [ProtoMember(70)] public int tryCount { get; set; }
    [ProtoMember(80)] public bool isSuccess { get; set; }
    [ProtoMember(85)] public bool firstWin { get; set; }
    [ProtoMember(90)] public int firstWinTime { get; set; }
    [ProtoMember(100)] public int totalWinCount { get; set; }

    public PlayerCampaignDBEntity() { }

    /// <summary>
    /// Sets only the identifying members and param1. The counters start at 0, the flags at false
    /// and FinishTime at its default, so a new record shows no try and no win.
    /// </summary>
    public PlayerCampaignDBEntity(string playerKey, string campaignId)
    {
        PlayerKey = playerKey;
        mission_id = campaignId;
        mission_type = EMissionType.BattleCampaign;
        param1 = "EMPTY";
    }
}
