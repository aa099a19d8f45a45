/*
 * Writes either a running count or a given phrase into one text; a phrase leaves the count as it
 * was.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Counts and says what its buttons do.</summary>
[NeedsRect]
public sealed class WidgetsButtons : Component
{
    [Part] public Text words = null!;
    [Part] public ButtonAnimationComponent plain = null!;
    [Part] public ButtonAnimationComponent_WithLevel feature = null!;
    private int count;

    private void Say(string what) => words.Content = what;

    private void Count() => words.Content = $"{++count}";
}
