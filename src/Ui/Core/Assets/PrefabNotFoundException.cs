namespace ZarnGame.Ui;

/// <summary>There is no asset at that path.</summary>
public sealed class PrefabNotFoundException(string path) : Exception($"There is no asset {path}");
