namespace ZarnGame.Client;

/// <summary>The game's server never sends it: friendly battles begin with a <see cref="StartMatchmakingEvent"/> like all others.</summary>
public sealed class StartFriendFightEventHandler : TemplateEventHandler<StartFriendFightEvent>
{
    protected override void Handle(StartFriendFightEvent incomeEvent)
    {
        if (incomeEvent.battleSetting is { } setting) StartMatchmakingEventHandler.RememberRoom(setting);
    }
}
