/*
 * Carries a result code and a battle setting, null if left out, for a test match between AIs. The
 * event code's name spells MatchMaking with a capital M.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class StartTestAIvsAIMatchmakingEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public BattleSetting? battleSetting;

    public StartTestAIvsAIMatchmakingEvent() { }

    public StartTestAIvsAIMatchmakingEvent(GameOPResultCode resultCode, BattleSetting? battleSetting = null)
    {
        this.resultCode = resultCode;
        this.battleSetting = battleSetting;
    }

    public override int Code => (int)RelayEventCode.StartTestAIvsAIMatchMakingEvent;
}
