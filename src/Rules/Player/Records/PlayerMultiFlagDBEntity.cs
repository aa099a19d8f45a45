/*
 * Holds one of possibly several named values of a player; the name and the value may be null until
 * check fills them in.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A named mark of which a player may have several.</summary>
[ProtoContract]
public class PlayerMultiFlagDBEntity
{
    [ProtoMember(5)] public int PlayerFlagKey { get; set; }
    [ProtoMember(10)] public string playerKey { get; set; } = "";
    [ProtoMember(20)] public string? flagName { get; set; }
    [ProtoMember(30)] public string? flagValue { get; set; }
    [ProtoMember(40)] public DateTime lastUpdateTime { get; set; }

    public PlayerMultiFlagDBEntity() => lastUpdateTime = TimeControl.GetNowTime();

    /// <summary>
    /// Replaces null with the text "NULL", but leaves an empty text as it is. Each call also renews
    /// the time, even when nothing was missing.
    /// </summary>
    public void check()
    {
        flagName ??= "NULL";
        flagValue ??= "NULL";
        lastUpdateTime = TimeControl.GetNowTime();
    }

    public override string ToString() => $"p={playerKey},name={flagName},value={flagValue}";
}
