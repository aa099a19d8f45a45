/*
 * Merges changed fights into the held season, then brings the screens up to date. A newly created
 * room only needs its fights redrawn, while other changes mark the schedule panel for a forced
 * refresh.
 */
namespace ZarnGame.Client;

public sealed class KnockoutNotifyChangeEventHandler : TemplateEventHandler<KnockoutNotifyChangeEvent>
{
    protected override void Handle(KnockoutNotifyChangeEvent incomeEvent)
    {
        if (KnockoutUI.Held is not { } held) return;
        var fights = incomeEvent.updateFightList;
        fights.ForEach(held.AddOrUpdateFight);

        var panel = Knockout_SchedulePanel.Loaded;
        if (incomeEvent.eKnockoutNotifyType == KnockoutNotifyChangeEvent.EKnockoutNotifyType.RoomCreate)
        {
            if (panel is { IsShow: true }) fights.ForEach(fight => panel.scheduleObject.Redraw(fight, held));
            return;
        }

        // The event carries no final ranks, and the lobby needs the player's own to offer the reward.
        if (panel is not null) panel.isDirtyShouldRefresh_Force = true;
        // A visible schedule panel has just been marked for refresh, so the reload here is for a
        // player whose own fight changed while that panel is hidden or not loaded.
        if (panel is not { IsShow: true } && fights.Exists(static fight => fight.isPlayerInThisFight(KnockoutUI.OwnKey))) KnockoutUI.Reload();
    }
}
