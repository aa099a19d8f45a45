/*
 * Adds an event's announcements to the player's list, created here if null, then refreshes the
 * running bar as news.
 */
namespace ZarnGame.Client;

public sealed class UpdateDynamicAnnouncementEventHandler : TemplateEventHandler<UpdateDynamicAnnouncementEvent>
{
    protected override void Handle(UpdateDynamicAnnouncementEvent e)
    {
        (Player.currentAnnouncement ??= []).AddRange(e.newAnnouncementList ?? []);
        RunHorseBar.Refresh(isNews: true);
    }
}
