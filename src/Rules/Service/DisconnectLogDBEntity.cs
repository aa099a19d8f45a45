/*
 * Records one lost connection with its name, type, player and detail. The constructor stamps the
 * time itself and replaces missing texts.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A lost connection.</summary>
[ProtoContract]
public class DisconnectLogDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string disconnectName { get; set; } = "";
    [ProtoMember(25)] public string disconnectType { get; set; } = "";
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(60)] public DateTime logTime { get; set; }
    [ProtoMember(70)] public DateTime logDate { get; set; }
    [ProtoMember(80)] public string detail { get; set; } = "";

    public DisconnectLogDBEntity() { }

    public DisconnectLogDBEntity(string? name, string? type, string? playerKey, string? detail)
    {
        disconnectName = TextOrDash(name);
        disconnectType = TextOrDash(type);
        this.playerKey = TextOrDash(playerKey);
        this.detail = TextOrDash(detail);
        logTime = TimeControl.GetNowTime();
        // Derived from logTime instead of a second clock reading, so that the two can't disagree
        // around midnight.
        logDate = logTime.Date;

        // Null and empty both become "-", so a record built here has no blank text.
        static string TextOrDash(string? text) => string.IsNullOrEmpty(text) ? "-" : text;
    }
}
