using Engine;

namespace ZarnGame.Battle;

/// <summary>A <see cref="GeneralCard"/> in the look of the battle: with marks for its kind, target and direction, and its main number.</summary>
public class GeneralCardNew : GeneralCard
{
    /// <summary>Draws pictures and marks; it picks the decoder that fits the card.</summary>
    [Part] public CardInfoDisplay display = null!;
    public SceneObject? _usableFrame;

    /// <summary>The switches have no effect in this look.</summary>
    public override void InitBasicImage(
        BaseCardExcelEntity cardExcel, bool useGrayShader = false, bool setGray = false, bool loadWhiteVerCardBack = false, bool useSecret = false) =>
        display.SetUpDisplay(new CardInfo { CardId = cardExcel.id }).Forget();

    /// <summary>The face with the number that the card has in its holder's hand.</summary>
    public virtual void SetUpDisply(CardInfoBattle info) => display.SetUpDisplay(info).Forget();

    /// <summary>Only switches the frame; the colours stay.</summary>
    public override void SetGray(bool isGray) => CardLooks.Show(_usableFrame, !isGray);
}

/// <summary>The same for a hero's skill.</summary>
public class GeneralCardPlayerSkillNew : GeneralCardNew;
