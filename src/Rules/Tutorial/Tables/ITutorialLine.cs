namespace Morvia.Game.Entity;

/// <summary>What a talk box shows of a row.</summary>
public interface ITutorialLine
{
    const string NameCategory = "TutorialNameCategory";
    const string ContextCategory = "TutorialContextCategory";

    string portraitName { get; }

    string context { get; }

    /// <summary>A sprite of the folder "Sprite/Emoji/".</summary>
    string portraitPic { get; }

    bool isShowingWordByWord { get; }

    /// <summary>Mirrors the portrait.</summary>
    bool needTurn { get; }

    bool isPotraitLeft { get; }

    bool isContentUp { get; }
}
