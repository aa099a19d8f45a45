namespace ZarnGame.Client;

/// <summary>A button of the <see cref="TestFunctionPopup"/>.</summary>
/// <param name="TextId">Its caption in the category "UITestFunction".</param>
/// <param name="Run">Gets what is typed in the popup's input.</param>
public sealed record TesterButton(string TextId, Action<string> Run);
