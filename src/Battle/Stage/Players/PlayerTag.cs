using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>Shows players at the start which token is theirs.</summary>
[NeedsRect]
public class PlayerTag : Component
{
    [Part] public Image img = null!;

    /// <summary>Where more than two play, each has their colour.</summary>
    public void SetSprite(int playerIndex, int totalPlayer)
    {
        img.Color = SKColors.White;
        img.Sprite = StaticDataGetter.LoadBattleUISprite($"PlayerTag_{(totalPlayer > 2 ? playerIndex : 0)}");
    }
}
