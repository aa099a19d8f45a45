/*
 * Delivers an invitation reward mail as an event, with a result code and details about a player.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendInvitationMailRewardEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public MailDBEntity? Mail;
    [ProtoMember(30)] public string? PlayerKey;
    [ProtoMember(40)] public string? ArenaLevel;
    /// <summary>
    /// This count and ArenaLevel travel as strings, so a receiver that needs numbers must parse
    /// them and allow for null.
    /// </summary>
    [ProtoMember(50)] public string? RemainCount;

    public SendInvitationMailRewardEvent() { }

    public SendInvitationMailRewardEvent(
        GameOPResultCode result,
        MailDBEntity? mail = null,
        string? playerKey = null,
        string? arenaLevel = null,
        string? remainCount = null)
    {
        Result = result;
        Mail = mail;
        PlayerKey = playerKey;
        ArenaLevel = arenaLevel;
        RemainCount = remainCount;
    }

    /// <summary>
    /// The code's name says InvitationCode where the class says InvitationMail.
    /// </summary>
    public override int Code => (int)RelayEventCode.SendInvitationCodeRewardEvent;
}
