/*
 * Adds the chest that an event brings to the player's records, then refreshes the chest list.
 */
namespace ZarnGame.Client;

public sealed class GetChestEventHandler : TemplateEventHandler<GetChestEvent>
{
    protected override void Handle(GetChestEvent e)
    {
        if (e.Chest is not { } chest) return;
        Player.AddChests([chest]);
        ConnectionController.Instance.UpdateChestList();
    }
}
