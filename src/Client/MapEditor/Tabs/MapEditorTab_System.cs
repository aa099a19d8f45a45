namespace ZarnGame.Client;

/// <summary>Holds the controls of the editor itself and of its preview.</summary>
public sealed class MapEditorTab_System : MapEditorTabBase;
