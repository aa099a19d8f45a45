/*
 * Shows a dice number by swapping the image's sprite at once, so the returned task is already
 * complete.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A number as dice show it.</summary>
[NeedsRect]
public class UIDiceIcon : Component
{
    [Part] public Image _icon = null!;

    public Task SetIcon(int diceNumber)
    {
        _icon.Sprite = StaticDataGetter.LoadDiceNum_Step(diceNumber);
        return Task.CompletedTask;
    }
}
