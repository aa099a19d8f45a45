using System.CommandLine;
using System.CommandLine.Parsing;
using System.Reflection;

namespace ZarnGame.Game;

/// <summary>
/// A command of the program, such as <c>./run check</c>. Commands are found by type, and so are their options and arguments:
/// every field of type <see cref="Option"/> or <see cref="Argument"/>.
/// </summary>
internal abstract class GameCommand(string name, string description)
{
    private string Name => name;

    public static ParseResult Parse(string[] arguments)
    {
        var root = BuildRoot();
        var parsed = root.Parse(arguments);
        // The help of a command would show the root's own arguments, too.
        if (parsed.CommandResult.Command != root) foreach (var argument in root.Arguments) argument.Hidden = true;
        return parsed;
    }

    /// <returns>The program's exit code.</returns>
    /// <exception cref="FormatException">An argument is wrong; the message is printed without a stack trace.</exception>
    protected abstract int Run(ParseResult arguments);

    /// <summary>The whole command line: <see cref="PlayCommand"/> is the root, all other commands stand below it.</summary>
    private static RootCommand BuildRoot()
    {
        var root = new RootCommand();
        new PlayCommand().Describe(root);
        foreach (var command in typeof(GameCommand).Assembly.Instances<GameCommand>().Where(command => command is not PlayCommand))
        {
            var described = command.Describe(new Command(command.Name));
            described.Validators.Add(RefuseWhatStandsBefore);
            root.Subcommands.Add(described);
        }
        return root;
    }

    /// <summary>The options and the link of <see cref="PlayCommand"/> would be ignored, even if the command has an option of that name.</summary>
    private static void RefuseWhatStandsBefore(CommandResult command)
    {
        if (((CommandResult)command.Parent!).Children.Any(static given => given is OptionResult { Implicit: false } or ArgumentResult { Tokens.Count: > 0 }))
            command.AddError($"'{command.Command.Name}' comes first, and its options after it");
    }

    private Command Describe(Command command)
    {
        command.Description = description;
        foreach (var field in GetType().GetFields(BindingFlags.Instance | BindingFlags.NonPublic))
        {
            if (field.GetValue(this) is Option option) command.Options.Add(option);
            else if (field.GetValue(this) is Argument argument) command.Arguments.Add(argument);
        }
        command.SetAction(Run);
        return command;
    }
}
