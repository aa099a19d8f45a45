using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>An endless row of all heroes' portraits that runs to the left; they are largest in the middle.</summary>
[NeedsRect]
public class SpinnerPanel : Component
{
    /// <summary>Canvas units per second.</summary>
    public float spinSpeed = 700;

    /// <summary>At this distance from the middle a portrait has half its size.</summary>
    public float scale_ratio = 1200;

    /// <summary>The distance between two portraits.</summary>
    public float spind_OB_width = 290;

    /// <summary>Seconds from the match until the row stands still.</summary>
    public float selectTime = 1.6f;

    [Part] private RectTransform base_GO = null!;
    [NotCopied] private readonly List<RectTransform> childPanel = [];
    [NotCopied] private float travelled;
    [NotCopied] private bool startSpin;

    private float RowLength => childPanel.Count * spind_OB_width;

    public void Spin()
    {
        if (childPanel.Count == 0) CreatePortraits();
        startSpin = true;
        Place();
    }

    /// <summary>Slows down until the portrait of this image name stands in the middle. Ends at once for a name that the row lacks.</summary>
    public IEnumerator SelectCharacter(string? name)
    {
        startSpin = false;
        if (childPanel.FindIndex(portrait => portrait.Name == name) is not (>= 0 and var index)) yield break;
        var start = travelled;
        var distance = Wrap(index * spind_OB_width - start);
        if (distance < 4 * spind_OB_width) distance += RowLength;
        for (var time = 0f; time < selectTime; time += Clock.FrameTime)
        {
            travelled = start + distance * (1 - MathF.Pow(1 - time / selectTime, 4));
            Place();
            yield return null;
        }
    }

    protected override void OnLateFrame()
    {
        if (!startSpin) return;
        travelled = Wrap(travelled + spinSpeed * Clock.FrameTime);
        Place();
    }

    private void CreatePortraits()
    {
        var names = BaseCardExcelManager.Instance.GetList().Where(static card => card.cardType == ECardType.Character).Select(static card => card.imageName);
        childPanel.Fill(base_GO, [.. names.Distinct()], static (portrait, name) => portrait.Object.Name = name);
    }

    private void Place()
    {
        var reach = Object.Rect.Width / 2 + spind_OB_width;
        foreach (var (index, portrait) in childPanel.Index())
        {
            var x = Wrap(index * spind_OB_width - travelled + RowLength / 2) - RowLength / 2;
            if (!(portrait.Object.Active = Math.Abs(x) < reach)) continue;
            portrait.AnchoredPosition = new(x, 0);
            portrait.LocalScale = Vector3.One * (scale_ratio / (scale_ratio + Math.Abs(x)));
            // Pictures load as they come into view, so that the popup opens at once.
            var face = portrait.Object.Find("Face")!.GetComponent<Image>()!;
            if (face.Sprite == null) face.Sprite = StaticDataGetter.LoadUIPortraitCharCard(portrait.Name);
        }
    }

    private float Wrap(float x) => (x % RowLength + RowLength) % RowLength;
}
