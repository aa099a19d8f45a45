/*
 * Holds one named text value of a player, with a time that is set at construction.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A named mark on a player's account.</summary>
[ProtoContract]
public class PlayerFlagDBEntity
{
    [ProtoMember(5)] public int PlayerFlagKey { get; set; }
    [ProtoMember(10)] public string playerKey { get; set; } = "";
    [ProtoMember(20)] public string flagName { get; set; } = "";
    [ProtoMember(30)] public string flagValue { get; set; } = "";
    /// <summary>
    /// A change of flagValue doesn't move this; the code that makes the change sets it.
    /// </summary>
    [ProtoMember(40)] public DateTime lastUpdateTime { get; set; }

    public PlayerFlagDBEntity() => lastUpdateTime = TimeControl.GetNowTime();

    public override string ToString() => $"p={playerKey},name={flagName},value={flagValue}";
}
