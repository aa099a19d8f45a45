namespace ZarnGame.Server;

/// <summary>The server's files can't be used, so it must stop. The message names the file and is meant for the person who runs it.</summary>
public sealed class StorageException(string message, Exception? cause = null) : IOException(message, cause);
