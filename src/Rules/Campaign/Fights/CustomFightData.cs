/*
 * Carries a resolved fight as one protobuf-net message: the map, the player indexes, both sides
 * and any forced steps. Members marked IsRequired start with a value other than their type's
 * default. Without the mark, a false or 0 would be left out when written, and the reader would
 * keep the initial value.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>One scripted fight with all its rows resolved.</summary>
[ProtoContract]
public class CustomFightData
{
    [ProtoMember(1)] public int mapLv;
    [ProtoMember(2, IsRequired = true)] public bool isRandomStart = true;
    [ProtoMember(3)] public int playerIndex;
    [ProtoMember(4, IsRequired = true)] public int aiIndex = 1;
    [ProtoMember(5, IsRequired = true)] public string aiPersonality = "Pe00001";
    [ProtoMember(6)] public CustomFightPlayerData? myData;
    [ProtoMember(7)] public CustomFightPlayerData? aiData;
    [ProtoMember(8)] public string? campaignID;
    [ProtoMember(9)] public string? mapID;
    [ProtoMember(10)] public string? mapGBID;

    /// <summary>By player index, then by turn.</summary>
    [ProtoMember(11)] public Dictionary<int, Dictionary<int, CustomFightForceStepExcelEntity>>? forceStepData;

    [ProtoMember(20)] public string? audioName;
}
