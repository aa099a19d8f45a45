/*
 * Places the user's entry at the given position and fills in name and picture as the social
 * network's answers arrive.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The social-network user's name and picture.</summary>
public class SocialNetInfoPanel : Component
{
    [Part] public Image img = null!;
    [Part] public Text userName = null!;

    public void SetData(float x)
    {
        // Name and picture stay empty until their answers come, and for good if there is no kit.
        img.Enabled = false;
        userName.Content = "";
        Object.Rect.AnchoredPosition = Object.Rect.AnchoredPosition with { X = x };
        if (PlatformKits.Current.SocialNet is not { } kit) return;
        kit.Query("me?fields=name", answer =>
        {
            // The popup may be closed before the answer arrives, so the component is checked
            // first.
            if (this != null) userName.Content = answer.Values.GetValueOrDefault("name", "");
        });
        kit.Query("me/picture?type=square&height=128&width=128", answer =>
        {
            if (this != null && answer.Texture is { } texture)
            {
                img.Sprite = new Sprite(texture);
                img.Enabled = true;
            }
        });
    }
}
