namespace ZarnGame.Client;

/// <summary>Celebrates the first win. The tutorial opens it by name.</summary>
public class FirstVictoryPopup : PresentationPopup;
