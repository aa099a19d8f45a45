using Engine;

namespace ZarnGame.Client;

/// <summary>Explains a shop slot of a boss's board.</summary>
public class GuildEvent_MapSlotInfoPopup : GuildEvent_Bubble
{
    [Part] public Text info = null!;

    public void SetData(string content, Transform target)
    {
        info.Content = content;
        Transform.Position = Transform.Position with { X = target.Position.X };
    }
}
