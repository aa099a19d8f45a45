/*
 * Shows a player's portrait and account name, skipping whichever widget is not assigned; SetUpIcon
 * alone leaves the name as it was.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A player's face and name.</summary>
[NeedsRect]
public class UIPlayerIcon : Component
{
    public Image? _playerIcon;
    public Text? _nameText;

    public void SetUp(PlayerBase player)
    {
        SetUpIcon(player);
        if (_nameText != null) _nameText.Content = Text.Escape(player.info.playerAccountName);
    }

    public void SetUpIcon(PlayerBase player)
    {
        if (_playerIcon != null) _playerIcon.Sprite = PlayerPortraits.Of(player);
    }
}
