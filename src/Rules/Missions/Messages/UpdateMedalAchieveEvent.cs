/*
 * Announces changed achievement records together with a result code. The list is null unless
 * given, and one sent empty also arrives as null, so receivers must handle null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateMedalAchieveEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public List<PlayerMissionDBEntity>? updateMissions;

    public UpdateMedalAchieveEvent() { }

    public UpdateMedalAchieveEvent(GameOPResultCode resultCode, List<PlayerMissionDBEntity>? updateMissions = null)
    {
        this.resultCode = resultCode;
        this.updateMissions = updateMissions;
    }

    public override int Code => (int)RelayEventCode.UpdateMedalAchieveEvent;
}
