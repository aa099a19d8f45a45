using System.Numerics;
using Engine;

namespace ZarnGame.Game;

/// <summary>A new player who clicks only what the tutorial points at, and clicks through its prologue and its conversations.</summary>
public sealed class Pupil(TestPlayer player)
{
    private const double SecondsBetweenLooks = 0.4;
    private const int MostLooksWithoutAClick = 150;
    private const int MostClicks = 300;

    /// <summary>The name of the current leaf; <c>null</c> if there is none.</summary>
    public string? Leaf => player.Read(static () => TutorialRuntimeManager.instance is { currentLeaf: { } leaf } ? leaf.Name.Split('_', 2)[1] : null);

    /// <summary>What is pointed at, in screen pixels; <c>null</c> if nothing is.</summary>
    public Vector2? Spot => player.Read(static () => TutorialRuntimeManager.instance is not { currentLeaf: { } leaf } ? null
        : leaf.Object.GetComponentInChildren<Tutorial_LargeTalkArea>() is { } talk ? HeadlessHost.MiddleOf(talk.Object)
        : leaf.Object.GetComponentInChildren<Tutorial_Guide>() is { } guide ? guide.Spot
        : null);

    /// <summary>What goes on with the prologue, which no leaf of the tutorial tells; <c>null</c> if it isn't shown.</summary>
    private SceneObject? Prologue => player.Read(static () => OverlapUIManager.Instance.currentPopup is not TutorialProloguePopup prologue ? null
        : prologue.okBtn.Active ? prologue.okBtn
        : prologue.txtContent.Object);

    /// <returns>False if nothing is pointed at.</returns>
    public bool TryClick()
    {
        if (Spot is not { } spot) return false;
        player.Host.Click(spot);
        return true;
    }

    /// <param name="beforeClick">Gets the leaf's name, and returns false to leave this click out.</param>
    public void FollowUntil(Func<bool> isDone, Func<string, bool>? beforeClick = null)
    {
        for (var (looks, clicks) = (0, 0); !isDone(); looks++)
        {
            if (looks > MostLooksWithoutAClick || clicks > MostClicks)
                throw new TestFault($"The tutorial doesn't go on at \"{Leaf}\" on {player.Read(static () => OverlapUIManager.Instance.GetTopUI())}");
            if (Prologue is { } page) player.Host.Click(page);
            if (Spot is not null && beforeClick?.Invoke(Leaf!) != false && TryClick())
            {
                looks = 0;
                clicks = clicks + 1;
            }
            player.Host.Wait(SecondsBetweenLooks);
        }
    }
}
